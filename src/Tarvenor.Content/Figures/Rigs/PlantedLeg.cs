namespace Tarvenor.Content.Figures.Rigs;

/// Bends the two upper bones of a leg so that its foot stays where it stands at rest.
static class PlantedLeg
{
    /// <param name="leg">The matrices of the leg's three bones, which are changed.</param>
    /// <param name="top">The first of these bones.</param>
    /// <param name="share">0 leaves the leg as it is.</param>
    public static void Bend(Rig rig, Span<Matrix4x4> leg, Bone top, float share)
    {
        Vector3 hip = rig[top], knee = rig[top + 1], ankle = rig[top + 2];
        var hipNow = Vector3.Transform(hip, leg[0]);
        var ankleNow = Vector3.Lerp(Vector3.Transform(ankle, leg[2]), ankle, share);
        var kneeNow = KneeBetween(hipNow, ankleNow, Vector3.Transform(knee, leg[1]), Vector3.Distance(hip, knee), Vector3.Distance(knee, ankle));
        leg[0] = Aim(leg[0], hip, knee, hipNow, kneeNow);
        leg[1] = Aim(leg[1], knee, ankle, kneeNow, ankleNow);
        leg[2] = Move(Quaternion.Slerp(TurnOf(leg[2]), Quaternion.Identity, share), ankle, ankleNow);
    }

    /// The knee keeps to the side to which it was bent. A leg that is too short is stretched, which the skin follows.
    static Vector3 KneeBetween(Vector3 hip, Vector3 ankle, Vector3 bent, float thigh, float shin)
    {
        var way = ankle - hip;
        float length = way.Length();
        var along = way / length;
        if (length >= thigh + shin) return hip + way * (thigh / (thigh + shin));
        float ahead = (thigh * thigh + length * length - shin * shin) / (2 * length), aside = MathF.Sqrt(MathF.Max(0, thigh * thigh - ahead * ahead));
        var side = bent - hip - along * Vector3.Dot(bent - hip, along);
        return hip + along * ahead + Maths.Normalize(side.LengthSquared() < 1e-6f ? Vector3.UnitZ : side) * aside;
    }

    /// Turns a bone by the shortest way until it leads from one joint to the next.
    static Matrix4x4 Aim(in Matrix4x4 bone, Vector3 from, Vector3 to, Vector3 fromNow, Vector3 toNow)
    {
        Vector3 before = Maths.Normalize(Vector3.TransformNormal(to - from, bone)), after = Maths.Normalize(toNow - fromNow);
        var arc = Quaternion.Normalize(new(Vector3.Cross(before, after), 1 + Vector3.Dot(before, after)));
        return Move(arc * TurnOf(bone), from, fromNow);
    }

    static Matrix4x4 Move(Quaternion turn, Vector3 from, Vector3 to) =>
        Matrix4x4.CreateTranslation(-from) * Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(to);

    static Quaternion TurnOf(in Matrix4x4 bone) => Quaternion.CreateFromRotationMatrix(bone);
}
