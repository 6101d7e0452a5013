namespace Engine;

public static class TexturePreloading
{
    /// <summary>
    /// Loads the textures for all sprites and animations of an object or template, so that they are ready when it
    /// appears.
    /// </summary>
    public static void PreloadTextures(this SceneObject sceneObject)
    {
        foreach (var renderer in sceneObject.All<SpriteRenderer>(inactive: true)) renderer.Sprite?.Page.Preload();
        foreach (var animator in sceneObject.All<Animator>(inactive: true))
        {
            foreach (var clip in animator.Clips)
            {
                foreach (var sprite in clip.FrameSprites) sprite.Page.Preload();
            }
        }
    }
}
