using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>The roles of one kind of guardian. `PurposeParts.Purposes` builds one.</summary>
public sealed class GuardianPurposeListComponent : UiSimpleListBase<GuardianPurposeComponent, GuardianPurpose>
{
    protected override void SetValues(GuardianPurposeComponent entry, GuardianPurpose item)
    {
        entry.SetContent(item.PurposeId);
        entry.SetRarity(item.GuardianRarity, item.IsPremium);
    }
}
