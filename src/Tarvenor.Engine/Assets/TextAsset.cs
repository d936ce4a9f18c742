using System.Text;

namespace Tarvenor.Engine;

/// A file's unchanged content, as text or as bytes.
public sealed class TextAsset(byte[] bytes) : EngineObject
{
    string? _text;

    public byte[] Bytes => bytes;
    /// The content as UTF-8, without a byte order mark.
    public string Text => _text ??= Encoding.UTF8.GetString(bytes.AsSpan().StartsWith("\uFEFF"u8) ? bytes.AsSpan(3) : bytes);
}
