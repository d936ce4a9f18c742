/*
 * Fills a scrolling list either with one bonus or with a group for each elemental protection. Both
 * ways add their rows between `BeginRefill` and `EndRefill`, and then fit the frame's height to
 * the number of rows.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Vocabulary.UiModifierSource;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>Lists the sources of a bonus, followed by its total.</summary>
public sealed class UiParadeGroundPopupGenericList : UiList
{
    const int MOST_ROWS_IN_SIGHT = 8;

    /// <summary>Other sources count in the total but get no row.</summary>
    static readonly UiModifierSource[] s_modifierSourceOrder =
        [UiModifierSource.Building, DivinePower, Alliance, SacrificedGuardian, CityGuardian, ItemBoost, Vip, Territory];

    /// <summary>The scroll view around the rows.</summary>
    [Authored] public SceneObject m_frame;

    public void FillRelativeModifier(UiParadeGroundViewModel army, UiModifierTarget target)
    {
        BeginRefill();
        AddSourcesAndTotal(army, target);
        EndRefill();
        FitHeight();
    }

    /// <summary>Adds a group for each element against which the troops are protected.</summary>
    public void FillElementalProtection(UiParadeGroundViewModel army)
    {
        BeginRefill();
        // Protections that are zero or negative get no group.
        foreach (var target in UiParadeGroundViewModel.ElementalProtections.Where(target => army.GetModifierSum(target) > 0))
        {
            Next().SetElementalHeadline(target);
            AddSourcesAndTotal(army, target);
        }
        // Without any group, a single total of 0 keeps the list from being empty.
        if (GetEntryCount() == 0) Next().SetTotalValue(UiModifierTarget.Invalid, 0);
        EndRefill();
        FitHeight();
    }

    UiParadeGroundPopupGenericEntry Next() => (UiParadeGroundPopupGenericEntry)AddEntry();

    /// <summary>
    /// Each row counts with one gap, and the last gap is taken off: 3 entries give 3 rows and 2
    /// gaps, while 12 entries give 8 rows and 7 gaps, and the rest is scrolled.
    /// </summary>
    void FitHeight() => m_frame.Sized(height: Math.Min(GetEntryCount(), MOST_ROWS_IN_SIGHT) * (Theme.Row72 + Theme.Tight) - Theme.Tight);

    void AddSourcesAndTotal(UiParadeGroundViewModel army, UiModifierTarget target)
    {
        var shares = army.GetModifierComposition(target);
        // The fixed order keeps the rows in place whatever order the dictionary has. A source
        // without an entry is skipped.
        foreach (var source in s_modifierSourceOrder)
            if (shares != null && shares.TryGetValue(source, out float share)) Next().SetModifierSourceEntry(target, source, share);
        Next().SetTotalValue(target, army.GetModifierSum(target));
    }
}
