namespace Tarvenor.Content.Figures.Rigs;

/// <summary>Two-bone inverse kinematics: bends a leg so that its foot stays at its rest position.</summary>
static class PlantedLeg
{
    /// <param name="leg">The matrices of the leg's three bones, which are modified.</param>
    /// <param name="top">The first of the three bones.</param>
    /// <param name="share">The weight; 0 does not change the leg.</param>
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

    /// <summary>The knee bends in the same direction as before. A leg that is too short is stretched.</summary>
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

    /// <summary>Rotates a bone by the smallest angle so that it points from one joint to the next.</summary>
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
