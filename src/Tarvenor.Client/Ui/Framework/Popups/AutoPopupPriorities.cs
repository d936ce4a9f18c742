using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Framework.Popups;

/// <summary>Which of the dialogs that open by themselves comes first: the one with the larger number.</summary>
static class AutoPopupPriorities
{
    static readonly Dictionary<DialogType, int> s_priorities = new()
    {
        [DialogType.Payment] = 20,
        [DialogType.PremiumGuardianMaterialAdded] = 10,
        [DialogType.VipLoginStreak] = 6,
        [DialogType.VipLevelUp] = 5,
    };

    public static int Of(DialogType type) => s_priorities.GetValueOrDefault(type);
}
