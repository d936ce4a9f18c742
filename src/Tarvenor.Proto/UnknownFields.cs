namespace Tarvenor.Proto;

/// <summary>Fields that the message type does not declare, in encoded form.</summary>
sealed class UnknownFields
{
    byte[] _bytes = [];
    int _length;

    public ReadOnlySpan<byte> Bytes => _bytes.AsSpan(0, _length);

    public void Add(ReadOnlySpan<byte> field)
    {
        if (_length + field.Length > _bytes.Length) Array.Resize(ref _bytes, Math.Max(_length + field.Length, 2 * _length));
        field.CopyTo(_bytes.AsSpan(_length));
        _length += field.Length;
    }
}
