using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>A skeletal animation, baked into one matrix for each bone and frame. The first frame lies at 0 seconds and the last one at `Length`.</summary>
public sealed class PoseClip : EngineObject
{
    /// <summary>The most bones that the skinning shader holds.</summary>
    public const int MaxBones = 24;
    /// <summary>A bone's matrix is stored as the three rows that give x, y and z of a transformed point.</summary>
    public const int RowsPerBone = 3;

    const uint FileMark = 0x31505654;       // "TVP1"

    readonly Vector4[] _rows;

    /// <param name="frames">At equal intervals. Each matrix transforms a vertex from the mesh's rest pose to its animated position.</param>
    public PoseClip(float length, IReadOnlyList<Matrix4x4[]> frames) : this(length, frames[0].Length, [.. frames.SelectMany(f => f).SelectMany(RowsOf)]) { }

    PoseClip(float length, int bones, Vector4[] rows)
    {
        if (!(length > 0) || bones is < 1 or > MaxBones || rows.Length % (bones * RowsPerBone) != 0 || rows.Length < 2 * bones * RowsPerBone)
            throw new InvalidDataException($"{rows.Length} matrix rows for {bones} bones and {length} seconds make no pose clip");
        Length = length;
        BoneCount = bones;
        _rows = rows;
    }

    /// <summary>In seconds.</summary>
    public float Length { get; }
    public int BoneCount { get; }

    int FrameSize => BoneCount * RowsPerBone;

    /// <summary>Wraps the poses in a clip that an <see cref="Animator"/> plays on the <see cref="SkinnedRenderer"/> at the given path below it.</summary>
    public AnimationClip ToAnimation(string name, string path, bool loop) =>
        new AnimationClip(name, Length, loop).Track<SkinnedRenderer>(path, Curve.Linear(0, 0, Length, Length), (skin, seconds) => skin.Pose(this, seconds));

    /// <summary>The file contains a header and the rows in their memory layout, little-endian.</summary>
    public byte[] Write() => [.. MemoryMarshal.AsBytes([new Header(FileMark, BoneCount, Length)]), .. MemoryMarshal.AsBytes(_rows.AsSpan())];

    public static PoseClip Read(ReadOnlySpan<byte> bytes)
    {
        if (!MemoryMarshal.TryRead(bytes, out Header header) || header.Mark != FileMark) throw new InvalidDataException("this is no pose clip");
        return new(header.Length, header.Bones, [.. MemoryMarshal.Cast<byte, Vector4>(bytes[Marshal.SizeOf<Header>()..])]);
    }

    /// <summary>Interpolates between the two nearest frames, and blends `pose` towards the result by the given weight.</summary>
    internal void Sample(float seconds, float weight, Span<Vector4> pose)
    {
        int last = _rows.Length / FrameSize - 1;
        float at = Maths.Clamp01(seconds / Length) * last;
        int frame = Math.Min((int)at, last - 1), first = frame * FrameSize;
        for (int i = 0; i < FrameSize; i++)
            pose[i] = Vector4.Lerp(pose[i], Vector4.Lerp(_rows[first + i], _rows[first + FrameSize + i], at - frame), weight);
    }

    internal static Vector4[] RowsOf(Matrix4x4 m) => [new(m.M11, m.M21, m.M31, m.M41), new(m.M12, m.M22, m.M32, m.M42), new(m.M13, m.M23, m.M33, m.M43)];

    readonly record struct Header(uint Mark, int Bones, float Length);
}
