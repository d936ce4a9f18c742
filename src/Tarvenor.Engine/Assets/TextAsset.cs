using System.Text;

namespace Tarvenor.Engine;

/// <summary>A file's unchanged content, as text or as bytes.</summary>
public sealed class TextAsset(byte[] bytes) : EngineObject
{
    string? _text;

    public byte[] Bytes => bytes;
    /// <summary>The content as UTF-8, without a byte order mark.</summary>
    public string Text => _text ??= Encoding.UTF8.GetString(bytes.AsSpan().StartsWith("\uFEFF"u8) ? bytes.AsSpan(3) : bytes);
}
