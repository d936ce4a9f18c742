namespace Tarvenor.Ui.Screens.MarchSetups.Leaders;

/// <summary>A guardian who can march. The highest level comes first.</summary>
public readonly record struct GuardianEntry(string GuardianId, int GuardianLevel) : IComparable<GuardianEntry>
{
    public int CompareTo(GuardianEntry other) => GuardianLevel != other.GuardianLevel
        ? other.GuardianLevel.CompareTo(GuardianLevel) : string.CompareOrdinal(GuardianId, other.GuardianId);
}
