using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Rigs;

/// <summary>The joints of a figure. The mesh is built around them, so no bind matrices are needed.</summary>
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
    /// <summary>Scales the movement of the legs, because heavy figures take short steps.</summary>
    public float Stride { get; set; } = 1;
    /// <summary>The opening angle of the jaw in degrees.</summary>
    public float Gape { get; set; } = 2;
    /// <summary>Scales how far a captive lowers its head, because long jaws would touch the ground.</summary>
    public float Bow { get; set; } = 1;
    /// <summary>The angle in degrees to which the arms are raised to carry something.</summary>
    public float Carry { get; set; }

    public Bone ParentOf(Bone bone) => bone == Extra ? ExtraParent : s_parents[(int)bone];

    /// <summary>Returns the bone of an arm or leg on a side: 1 is right, -1 is left.</summary>
    public static Bone OnSide(int side, Bone right) => side > 0 ? right : right - (ArmR - ArmL);
}
