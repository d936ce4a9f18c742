using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// The gear that adds to a bonus.
public sealed class UiGuardianSkillBreakdownList : UiList
{
    public void Init(IReadOnlyList<UiGuardianSkillBreakdownData> gear)
    {
        BeginRefill();
        foreach (var data in gear) ((UiGuardianSkillBreakdownEntry)AddEntry()).Show(data);
        EndRefill();
    }
}
