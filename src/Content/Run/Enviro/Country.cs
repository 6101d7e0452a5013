namespace Tormalyn.Content;

/// A country: its pictures begin with its name, and its colours and small things are its own.
sealed record Country(int Id, string Name, uint Ground)
{
    /// How many stretches of road it has, and how many for scenes.
    public int Loops { get; init; } = 2;
    public int Scenes { get; init; }

    /// What may stand at the edge of the road.
    public string[] Props { get; init; } = [];

    /// What is in the air.
    public Air? Air { get; init; }
}

/// Small things that drift over the whole view: how many a second, how fast they fall (below zero they rise), and how large they are.
sealed record Air(string Picture, uint Color, float Rate, float Fall, float Size, float Spin = 60, float Alpha = 0.8f);
