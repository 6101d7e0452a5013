namespace Art;

/// <summary>Draws the scenery of an area, from the ground to the light on top.</summary>
interface IScenery
{
    void DrawFloor(Section section);

    /// <summary>Draws the landmarks that only one kind of section has, such as the arena of the boss.</summary>
    void DrawLandmarks(Section section);

    /// <summary>Draws plants, rocks and other objects along both sides of the road.</summary>
    void DrawRoadside(Section section);

    /// <summary>Draws light and shade on top of everything else.</summary>
    void DrawLight(Section section);
}
