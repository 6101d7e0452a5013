namespace Engine;

public static class TexturePreloading
{
    /// <summary>
    /// Has all pictures of an object or a template loaded, those of its movements too, before it is first seen.
    /// </summary>
    public static void PreloadTextures(this SceneObject sceneObject)
    {
        foreach (var renderer in sceneObject.All<SpriteRenderer>(inactive: true)) renderer.Sprite?.Page.Preload();
        foreach (var animator in sceneObject.All<Animator>(inactive: true))
            foreach (var clip in animator.Clips)
                foreach (var picture in clip.FrameSprites) picture.Page.Preload();
    }
}
