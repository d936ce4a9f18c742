using System.Text;

namespace Tarvenor.Engine;

/// A file as it stands, as text or as bytes.
public sealed class TextAsset(byte[] bytes) : EngineObject
{
    string? _text;

    public byte[] Bytes => bytes;
    /// UTF-8; a mark at the start does not count.
    public string Text => _text ??= Encoding.UTF8.GetString(bytes.AsSpan().StartsWith("\uFEFF"u8) ? bytes.AsSpan(3) : bytes);
}
