using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>The pieces of gear that contribute to a bonus.</summary>
public sealed class UiGuardianSkillBreakdownList : UiList
{
    public void Init(IReadOnlyList<UiGuardianSkillBreakdownData> gear)
    {
        BeginRefill();
        foreach (var data in gear) ((UiGuardianSkillBreakdownEntry)AddEntry()).Show(data);
        EndRefill();
    }
}
