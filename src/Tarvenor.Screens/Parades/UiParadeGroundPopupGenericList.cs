using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Vocabulary.UiModifierSource;

namespace Tarvenor.Ui.Screens.Parades;

/// Lists the sources of a bonus, followed by its total.
public sealed class UiParadeGroundPopupGenericList : UiList
{
    const int MOST_ROWS_IN_SIGHT = 8;

    /// Other sources count in the total but get no row.
    static readonly UiModifierSource[] s_modifierSourceOrder =
        [UiModifierSource.Building, DivinePower, Alliance, SacrificedGuardian, CityGuardian, ItemBoost, Vip, Territory];

    /// The scroll view around the rows.
    [Authored] public SceneObject m_frame;

    public void FillRelativeModifier(UiParadeGroundViewModel army, UiModifierTarget target)
    {
        BeginRefill();
        AddSourcesAndTotal(army, target);
        EndRefill();
        FitHeight();
    }

    /// Adds a group for each element against which the troops are protected.
    public void FillElementalProtection(UiParadeGroundViewModel army)
    {
        BeginRefill();
        foreach (var target in UiParadeGroundViewModel.ElementalProtections.Where(target => army.GetModifierSum(target) > 0))
        {
            Next().SetElementalHeadline(target);
            AddSourcesAndTotal(army, target);
        }
        if (GetEntryCount() == 0) Next().SetTotalValue(UiModifierTarget.Invalid, 0);
        EndRefill();
        FitHeight();
    }

    UiParadeGroundPopupGenericEntry Next() => (UiParadeGroundPopupGenericEntry)AddEntry();

    void FitHeight() => m_frame.Sized(height: Math.Min(GetEntryCount(), MOST_ROWS_IN_SIGHT) * (Theme.Row72 + Theme.Tight) - Theme.Tight);

    void AddSourcesAndTotal(UiParadeGroundViewModel army, UiModifierTarget target)
    {
        var shares = army.GetModifierComposition(target);
        foreach (var source in s_modifierSourceOrder)
            if (shares != null && shares.TryGetValue(source, out float share)) Next().SetModifierSourceEntry(target, source, share);
        Next().SetTotalValue(target, army.GetModifierSum(target));
    }
}
