namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>What a slot held before and after a change; null for an empty slot.</summary>
public readonly record struct UiGuardianGearChangeInfo(GuardianGear? OldGear, GuardianGear? NewGear)
{
    public bool IsEmpty => OldGear == null && NewGear == null;
    public bool IsAdded => OldGear == null && NewGear != null;
    public bool IsRemoved => OldGear != null && NewGear == null;
    /// <summary>True if it is the same record, or no piece at all.</summary>
    public bool IsEqual => ReferenceEquals(OldGear, NewGear);

    /// <summary>The bonuses that differ: first those of the old piece, then those that only the new one has.
    /// Of several bonuses with the same target, the first one is compared with the first one, and so on.</summary>
    public GuardianGearModifierChangeInfo[] GetChangedModifiers()
    {
        if (IsEqual) return [];
        var changes = new List<GuardianGearModifierChangeInfo>();
        var added = new List<GuardianGearModifier>(NewGear?.Modifiers ?? []);
        foreach (var old in OldGear?.Modifiers ?? [])
        {
            var next = added.Find(old.HasSameTarget);
            if (next != null) added.Remove(next);
            if (!old.Equals(next)) changes.Add(new(old, next));
        }
        foreach (var next in added) changes.Add(new(null, next));
        return [.. changes];
    }
}
