namespace Tarvenor.Model.Guardians;

/// <summary>Names a guardian by its kind and its owner.</summary>
public readonly record struct UniqueGuardianStruct(string? m_guardianId, int m_owner)
{
    /// <summary>No guardian.</summary>
    public static readonly UniqueGuardianStruct Null = new(null, -1);

    public bool IsNull => string.IsNullOrEmpty(m_guardianId);
    public bool IsSame(UniqueGuardianStruct guardian) => this == guardian;

    /// <summary>True for a record with this owner and kind, ignoring the letter case of the kind.</summary>
    public bool Names(Resp.Guardian guardian) =>
        !IsNull && m_owner == guardian.owner?.id && string.Equals(m_guardianId, guardian.guardianId, StringComparison.OrdinalIgnoreCase);
}
