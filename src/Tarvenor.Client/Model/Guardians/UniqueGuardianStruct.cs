namespace Tarvenor.Model.Guardians;

/// Names a guardian by his kind and the player who owns him.
public readonly record struct UniqueGuardianStruct(string? m_guardianId, int m_owner)
{
    /// No guardian.
    public static readonly UniqueGuardianStruct Null = new(null, -1);

    public bool IsNull => string.IsNullOrEmpty(m_guardianId);
    public bool IsSame(UniqueGuardianStruct guardian) => this == guardian;
}
