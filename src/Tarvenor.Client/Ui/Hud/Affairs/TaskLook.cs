using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Hud.Affairs;

/// How an entry of the list beside the city is dressed.
/// <param name="BarColor">None without a bar.</param>
/// <param name="Caption">Stands in the bar in place of the time: what a press does.</param>
readonly record struct TaskLook(string Icon, Color? BarColor, string? Caption = null)
{
    public static TaskLook Of(in TaskRootInformationStruct task)
    {
        if (task.m_taskType == TaskType.None) return new("EmptyPremiumBuilding", null);
        if (task.m_taskType != TaskType.CityTask) return new("March", Theme.Gold400);
        string icon = IconOf(task.m_cityTaskData.m_category);
        return task.m_cityTaskData.m_actionType switch
        {
            CityTaskActionType.Finish => new(icon, Theme.Positive, "base.label.finish_free"),
            CityTaskActionType.Claim => new(icon, Theme.Positive, "base.ui.claim"),
            CityTaskActionType.RequestHelp => new(icon, Theme.Sky, "base.tasklist.ask_for_help"),
            CityTaskActionType.SpeedUp => new(icon, Theme.Gold400),
            _ => new(icon, null),
        };
    }

    static string IconOf(UiAffairsCategory category) => category switch
    {
        UiAffairsCategory.TroopTraining => "Training",
        UiAffairsCategory.Fortifications => "Fortification",
        UiAffairsCategory.TroopHealing or UiAffairsCategory.ResurrectGuardian => "Heal",
        UiAffairsCategory.Ceremony => "Ceremony",
        UiAffairsCategory.Crafting => "Crafting",
        UiAffairsCategory.DivinePower => "Research",
        _ => "Construct",
    };
}
