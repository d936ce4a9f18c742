using Tarvenor.Content.Figures.Rigs;

namespace Tarvenor.Content.Figures.Bodies;

/// <summary>A ring of a tube: its centre, half width and half height, and its bone if it differs from the current one. Can be written as a tuple.</summary>
readonly record struct Knot(Vector3 At, float Width, float Height, Bone? Bone = null)
{
    public static implicit operator Knot((float X, float Y, float Z, float Radius) k) => new(new(k.X, k.Y, k.Z), k.Radius, k.Radius);
    public static implicit operator Knot((float X, float Y, float Z, float Width, float Height) k) => new(new(k.X, k.Y, k.Z), k.Width, k.Height);
    public static implicit operator Knot((float X, float Y, float Z, float Width, float Height, Bone Bone) k) =>
        new(new(k.X, k.Y, k.Z), k.Width, k.Height, k.Bone);
}
