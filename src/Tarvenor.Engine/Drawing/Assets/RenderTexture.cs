namespace Tarvenor.Engine;

/// A texture that cameras draw into. Changes of its size and kind count from the next Create on.
public sealed class RenderTexture(int width, int height) : Texture(width, height)
{
    public new int Width { get => base.Width; set => base.Width = Math.Max(1, value); }
    public new int Height { get => base.Height; set => base.Height = Math.Max(1, value); }
    /// Samples for each pixel; 1 is without smoothing of edges.
    public int Antialiasing { get; set; } = 1;
    /// Light may be brighter than 1.
    public bool HalfFloat { get; set; }

    public bool IsCreated { get; private set; }

    public void Create()
    {
        if (IsCreated) return;
        MustExist();
        IsCreated = true;
    }

    public void Release() => IsCreated = false;

    internal override void Freed() => Release();
}
