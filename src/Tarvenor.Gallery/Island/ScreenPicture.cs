namespace Tarvenor.Gallery.Island;

/// <summary>Renders the camera on the same object into a picture of the interface, at the resolution of the window.</summary>
sealed class ScreenPicture : Component
{
    [Authored] public RawImage Image;
    [Authored] public int Antialiasing = 4;
    readonly RenderTexture _picture = new(1, 1);

    protected override void OnEnabled()
    {
        _picture.Antialiasing = Antialiasing;
        Image.Texture = Get<Camera>()!.Target = _picture;
    }

    protected override void OnLateFrame()
    {
        var size = Image.Transform is RectTransform rect ? rect.Size * (Image.Canvas?.ScaleFactor ?? 1) : Vector2.One;
        int width = Math.Max(1, (int)size.X), height = Math.Max(1, (int)size.Y);
        if (width == _picture.Width && height == _picture.Height) return;
        _picture.Release();
        (_picture.Width, _picture.Height) = (width, height);
    }

    protected override void OnDestroyed() => Life.Destroy(_picture);
}
