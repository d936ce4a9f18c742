using Tarvenor.Model.Guardians;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Remembers a guardian's level while the player gives it experience in the inventory, so that its growth is celebrated when he comes back.</summary>
public sealed partial class GuardianSelector
{
    const int NONE = -1;

    static long s_lastId = NONE;
    static int s_lastLevel = NONE;

    static GuardianSelector() => Statics.OnReset(() => (s_lastId, s_lastLevel) = (NONE, NONE));

    public static void SetLastIdAndLevel(long uniqueId, int level) => (s_lastId, s_lastLevel) = (uniqueId, level);

    /// <summary>Forgets the remembered level. Returns true if it belongs to the guardian, which has grown since.</summary>
    public static bool TakeLevelUp(UniqueGuardianStruct guardian, out int previousLevel, out int currentLevel)
    {
        long id = Guardians.GetUniqueId(guardian);
        (previousLevel, currentLevel) = (s_lastLevel, Guardians.GetLevel(id));
        bool hasGrown = id == s_lastId && previousLevel > 0 && previousLevel < currentLevel;
        (s_lastId, s_lastLevel) = (NONE, NONE);
        return hasGrown;
    }

    void CheckForLevelUpAnimation()
    {
        if (m_selectedGuardian is { } figure && TakeLevelUp(figure.UniqueStruct, out int previous, out int current) && !IsCageMode)
            m_uiAnimationController?.PlayLevelUp(previous, current);
    }
}
