namespace Tarvenor.WorldMap.Data;

/// <summary>The eight directions in which a terrain tile can rise.</summary>
public static class WmRotation
{
    public enum Rotation { Vector1, Vector2, Vector3, Vector4, Vector5, Vector6, Vector7, Vector8, Count }

    static readonly Vector3[] s_rotations =
        [new(-1, 0, -1), new(-1, 0, 1), new(1, 0, 1), new(1, 0, -1), new(1, 0, 0), new(-1, 0, 0), new(0, 0, -1), new(0, 0, 1)];

    public static Vector3 GetRotation(Rotation rotation) => s_rotations[(int)rotation];

    /// <summary>Count for a vector that is none of the eight.</summary>
    public static Rotation GetRotationType(Vector3 vector) => Array.IndexOf(s_rotations, vector) is >= 0 and var index ? (Rotation)index : Rotation.Count;
}
