using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tarvenor.Engine;

/// <summary>A decoded picture. Rows are ordered from bottom to top, as textures require.</summary>
sealed record Picture(int Width, int Height, Color32[] Pixels)
{
    public Picture(int width, int height) : this(width, height, new Color32[width * height]) { }

    /// <summary>The pixels as RGBA bytes.</summary>
    public Span<byte> Bytes => MemoryMarshal.AsBytes(Pixels.AsSpan());

    /// <summary>Multiplies the colours with their alpha, unless the picture contains plain data.</summary>
    /// <param name="longestSide">The maximum side length. Without it, a small file could allocate all memory.</param>
    public static Picture Decode(ReadOnlySpan<byte> file, bool multiplied = true, int longestSide = int.MaxValue)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data) ?? throw new InvalidDataException("no picture that can be read");
        if (Math.Max(codec.Info.Width, codec.Info.Height) > longestSide)
            throw new InvalidDataException($"a picture of {codec.Info.Width} × {codec.Info.Height}");
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, multiplied ? SKAlphaType.Premul : SKAlphaType.Unpremul);
        var picture = new Picture(info.Width, info.Height, SparePixels.Take(info.Width * info.Height));
        var result = Read(codec, info, picture.Bytes);
        if (result != SKCodecResult.Success) throw new InvalidDataException($"a damaged picture: {result}");
        Turn(picture.Bytes, info.RowBytes);
        return picture;
    }

    /// <summary>Encodes the picture as a PNG without transparency, like the picture in a window.</summary>
    public byte[] EncodePng()
    {
        byte[] pixels = Bytes.ToArray();
        Turn(pixels, Width * 4);
        var info = new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        using var image = SKImage.FromPixelCopy(info, pixels);
        using var file = image.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();
    }

    static unsafe SKCodecResult Read(SKCodec codec, SKImageInfo info, Span<byte> pixels)
    {
        fixed (byte* first = pixels) return codec.GetPixels(info, (nint)first);
    }

    /// <summary>Reverses the order of the rows, because picture files begin with the top row.</summary>
    static void Turn(Span<byte> pixels, int row)
    {
        byte[] kept = new byte[row];
        for (int low = 0, high = pixels.Length - row; low < high; low += row, high -= row)
        {
            Span<byte> a = pixels.Slice(low, row), b = pixels.Slice(high, row);
            a.CopyTo(kept);
            b.CopyTo(a);
            kept.CopyTo(b);
        }
    }
}
