using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tarvenor.Engine;

/// Pixels on their way from or to a file: RGBA, four bytes each, rows upwards.
sealed record Picture(int Width, int Height, byte[] Pixels)
{
    /// Colours are multiplied with their opacity unless the picture holds plain data.
    public static Picture Decode(ReadOnlySpan<byte> file, bool multiplied = true)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data) ?? throw new InvalidDataException("no picture that can be read");
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, multiplied ? SKAlphaType.Premul : SKAlphaType.Unpremul);
        byte[] pixels = new byte[info.BytesSize];
        var result = Read(codec, info, pixels);
        if (result != SKCodecResult.Success) throw new InvalidDataException($"a damaged picture: {result}");
        Turn(pixels, info.RowBytes);
        return new(info.Width, info.Height, pixels);
    }

    /// As an opaque PNG: what stands behind a window does not shine through.
    public byte[] EncodePng()
    {
        byte[] pixels = (byte[])Pixels.Clone();
        Turn(pixels, Width * 4);
        var info = new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        using var image = SKImage.FromPixelCopy(info, pixels);
        using var file = image.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();
    }

    static unsafe SKCodecResult Read(SKCodec codec, SKImageInfo info, byte[] pixels)
    {
        fixed (byte* first = pixels) return codec.GetPixels(info, (nint)first);
    }

    /// Files begin with the top row.
    static void Turn(byte[] pixels, int row)
    {
        byte[] kept = new byte[row];
        for (int low = 0, high = pixels.Length - row; low < high; low += row, high -= row)
        {
            Span<byte> a = pixels.AsSpan(low, row), b = pixels.AsSpan(high, row);
            a.CopyTo(kept);
            b.CopyTo(a);
            kept.CopyTo(b);
        }
    }
}
