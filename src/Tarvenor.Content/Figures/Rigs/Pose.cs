namespace Tarvenor.Content.Figures.Rigs;

/// <summary>The rotations in degrees, offsets and scales of all bones at one moment.
/// Positive x leans a spine forward and swings a leg back, positive y turns to the right, and positive z raises the right side.</summary>
sealed class Pose
{
    readonly Vector3[] _turns = new Vector3[Rig.BoneCount], _moves = new Vector3[Rig.BoneCount];
    readonly float[] _scales = [.. Enumerable.Repeat(1f, Rig.BoneCount)], _planted = new float[Rig.BoneCount];

    public void Turn(Bone bone, float x, float y = 0, float z = 0) => _turns[(int)bone] += new Vector3(x, y, z);
    public void Scale(Bone bone, float factor) => _scales[(int)bone] *= factor;
    public void MoveBody(float x, float y, float z) => _moves[(int)Bone.Root] += new Vector3(x, y, z);

    /// <summary>Rotates a bone of the right arm or leg, and mirrors the rotation for the left one.</summary>
    public void TurnBoth(Bone right, float x, float y = 0, float z = 0)
    {
        Turn(right, x, y, z);
        Turn(Rig.OnSide(-1, right), x, -y, -z);
    }

    /// <summary>Keeps a foot on the ground while the body moves. The leg is specified by its upper bone.</summary>
    /// <param name="share">Below 1 while the foot is raised.</param>
    public void Plant(Bone leg, float share = 1) => _planted[(int)leg] = share;

    public Matrix4x4[] ToMatrices(Rig rig)
    {
        var matrices = new Matrix4x4[Rig.BoneCount];
        for (int i = 0; i < matrices.Length; i++)
        {
            var bone = (Bone)i;
            var turn = _turns[i] * Maths.DegreesToRadians;
            var own = Matrix4x4.CreateTranslation(-rig[bone]) * Matrix4x4.CreateScale(_scales[i])
                * Matrix4x4.CreateRotationX(turn.X) * Matrix4x4.CreateRotationZ(turn.Z) * Matrix4x4.CreateRotationY(turn.Y)
                * Matrix4x4.CreateTranslation(rig[bone] + _moves[i]);
            matrices[i] = bone == Bone.Root ? own : own * matrices[(int)rig.ParentOf(bone)];
            if (i >= 2 && _planted[i - 2] > 0) PlantedLeg.Bend(rig, matrices.AsSpan(i - 2, 3), bone - 2, _planted[i - 2]);
        }
        return matrices;
    }
}
