/*
 * Builds a panel whose column holds one clickable title entry, and hands that entry to
 * UiKingTitlesMenuDialog as its prefab.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>Builds the list of the titles that the ruler gives away.</summary>
[SceneBuilder("Dialog.KingTitlesMenu")]
sealed class KingTitlesMenuScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var panel = screen.QuestionPanel(UiTextTools.Localize("base.title.KingTitlesMenu"));
        var entry = panel.Content.Column(Theme.Tight, name: "Titles").TitleEntry(isButton: true);
        // The entry carries no title yet. Left active, it would stand in the list as a blank row.
        entry.SceneObject.SetActive(false);
        screen.Add<UiKingTitlesMenuDialog>(view => view.m_titleEntryPrefab = entry);
    }
}
