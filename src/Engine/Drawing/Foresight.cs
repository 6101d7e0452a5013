namespace Engine;

public static class Foresight
{
    /// Has all pictures of an object or a template loaded, those of its movements too, before it is first seen.
    public static void WantPictures(this SceneObject thing)
    {
        foreach (var renderer in thing.All<SpriteRenderer>(inactive: true)) renderer.Sprite?.Page.Want();
        foreach (var animator in thing.All<Animator>(inactive: true))
            foreach (var clip in animator.Clips)
                foreach (var picture in clip.AllPictures) picture.Page.Want();
    }
}
