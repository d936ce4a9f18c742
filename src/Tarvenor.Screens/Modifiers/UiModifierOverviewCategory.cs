/*
 * Shows one category of the overview: headline, picture, and either a list of bonus rows or the
 * block of sacrifice boosts. Initialize does all of it from the definition, and the rows then
 * refresh themselves.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Ui.Screens.Modifiers.ModifierOverviewDefinition;

namespace Tarvenor.Ui.Screens.Modifiers;

/// <summary>The headline of a category of bonuses, and its rows.</summary>
public sealed class UiModifierOverviewCategory : UiListEntry
{
    [Authored] public Text m_titleLbl;
    [Authored] public Image m_categoryImage;
    [Authored] public UiClonableList m_staticModifierEntryList;
    [Authored] public RectTransform m_specialContentParent;
    /// <summary>There is only one, which moves into the category that shows it.</summary>
    [Authored] public SceneObject m_sacrificeBoosts;

    /// <summary>
    /// Call it after Initialize, and on a category with at least one visible row. The overview asks
    /// just its first category, whose entries have no feature flag.
    /// </summary>
    public UiModifierOverviewCategoryModifierEntry FirstRow => (UiModifierOverviewCategoryModifierEntry)m_staticModifierEntryList.GetEntry(0)!;

    public void Initialize(ModifierCategoryDefinition definition)
    {
        m_titleLbl.Value = UiTextTools.Localize(definition.GetTitleLocaKey());
        m_categoryImage.Show(definition.Icon);
        var rows = m_staticModifierEntryList;
        rows.BeginRefill();
        // Entries hidden by their flag get no row at all, so the places of rows and entries can
        // differ.
        foreach (var entry in definition.Entries.Where(entry => entry.IsVisible()))
            ((UiModifierOverviewCategoryModifierEntry)rows.AddEntry()).Initialize(entry);
        rows.EndRefill();

        bool isSpecial = definition.ContentType == CategoryContentType.SacrificeBoosts;
        // The two contents exclude each other, so one is switched off whenever the other is on.
        rows.SceneObject.SetActive(!isSpecial);
        m_specialContentParent.SceneObject.SetActive(isSpecial);
        if (!isSpecial) return;
        // Without keepWorld the block takes its place relative to the new parent instead of
        // staying where it was on the screen. It is switched on after the move, so it appears in
        // its final place.
        m_sacrificeBoosts.Transform.SetParent(m_specialContentParent, keepWorld: false);
        m_sacrificeBoosts.SetActive(true);
    }
}
