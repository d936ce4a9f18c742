namespace Tarvenor.Engine;

/// <summary>A texture that cameras can render into. Changes of its size or format take effect with the next `Create`, which the
/// first use calls automatically.</summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height)
{
    IGpuTarget? _frame;
    TargetSpec _spec;

    public new int Width { get => base.Width; set => base.Width = Math.Max(1, value); }
    public new int Height { get => base.Height; set => base.Height = Math.Max(1, value); }
    /// <summary>Samples per pixel; 1 disables antialiasing.</summary>
    public int Antialiasing { get; set; } = 1;
    /// <summary>True to store colours above 1.</summary>
    public bool HalfFloat { get; set; }

    public bool IsCreated { get; private set; }

    public void Create()
    {
        MustExist();
        if (IsCreated) return;
        IsCreated = true;
        _spec = new(Width, Height, HalfFloat ? TextureFormat.Rgba16F : TextureFormat.Rgba8, Antialiasing, MipMaps);
    }

    public void Release()
    {
        IsCreated = false;
        CardThing.Free(ref _frame);
    }

    /// <summary>Encodes the current content as a PNG.</summary>
    public byte[] ToPng()
    {
        var picture = new Picture(_spec.Width, _spec.Height);
        Host.Gpu.Read(Frame(), new(0, 0, picture.Width, picture.Height), picture.Bytes);
        return picture.EncodePng();
    }

    /// <summary>Returns the GPU's render target. Only scenes need multisampling, but not finished pictures.</summary>
    internal IGpuTarget Frame(bool forScene = false)
    {
        Create();
        int samples = forScene ? _spec.Samples : 1;
        if (_frame?.Maker == Host.Gpu && _frame.Spec.Samples >= Math.Min(samples, Host.Gpu.MaxSamples)) return _frame;
        CardThing.Free(ref _frame);
        return _frame = Host.Gpu.CreateTarget(_spec with { Samples = samples });
    }

    internal override IGpuTexture OnCard() => Frame().Color!;
    internal override void Freed() => Release();
}
