using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Rigs;

/// The joints of one figure. The mesh is built around them, so the rest pose needs no matrices.
sealed class Rig
{
    public const int BoneCount = (int)Extra + 1;

    static readonly Bone[] s_parents =
    [
        Root, Root, Hips, Chest, Neck, Head,
        Hips, Tail1, Tail2,
        Chest, ArmL, ForeL, Chest, ArmR, ForeR,
        Hips, LegL, ShinL, Hips, LegR, ShinR,
        Head, Head,
    ];

    readonly Vector3[] _joints = new Vector3[BoneCount];

    public Vector3 this[Bone bone]
    {
        get => _joints[(int)bone];
        set => _joints[(int)bone] = value;
    }

    public Bone ExtraParent { get; set; } = Chest;
    /// Scales the swing of the legs: heavy figures take short steps.
    public float Stride { get; set; } = 1;
    /// Degrees that the jaw hangs open.
    public float Gape { get; set; } = 2;
    /// Scales how far a captive bows its head: long jaws would reach into the ground.
    public float Bow { get; set; } = 1;
    /// Degrees that the arms are lifted to carry something.
    public float Carry { get; set; }

    public Bone ParentOf(Bone bone) => bone == Extra ? ExtraParent : s_parents[(int)bone];

    /// The bone of an arm or a leg on the given side: 1 is right, -1 left.
    public static Bone OnSide(int side, Bone right) => side > 0 ? right : right - (ArmR - ArmL);
}
