using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Troops;

/// <summary>Reads the troops and the leading guardian of an army that the server has described.</summary>
static class ArmyContents
{
    /// <summary>Replaces what was in the list; false without troops.</summary>
    public static bool ReadTroops(Shr.Army? army, Dictionary<UiTroopId, int> troops)
    {
        troops.Clear();
        foreach (var troop in army?.troops ?? []) troops[UiEnumHelper.Convert(troop.troopId)] = troop.amount;
        return troops.Count > 0;
    }

    /// <summary>False without an army. An army without a guardian has an empty id.</summary>
    public static bool ReadGuardian(Shr.Army? army, out string guardianId, out int evolutionLevel, out int level)
    {
        var guardian = army?.guardians.FirstOrDefault();
        (guardianId, evolutionLevel, level) = (guardian?.guardianId ?? "", guardian?.evolutionLevel ?? 0, guardian?.level ?? 0);
        return army != null;
    }
}
