/*
 * Shows one available world and passes a click on it to the dialog that filled it.
 */
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Frame.WorldSelection.WorldSelectionModel;

namespace Tarvenor.Ui.Screens.Worlds;

/// <summary>A world in which the player can start a new city.</summary>
public sealed class UiNewWorldSelectionListEntry : UiListEntry
{
    [Authored] public Text m_worldNameText;
    [Authored] public SceneObject m_isRecommended;
    [Authored] public UiContinentIcon m_uiContinentIcon;

    UiNewWorldSelectionDialog m_dialog = null!;
    WorldEntry m_worldEntry;

    public void Set(UiNewWorldSelectionDialog dialog, WorldEntry entry)
    {
        (m_dialog, m_worldEntry) = (dialog, entry);
        m_worldNameText.Value = WorldParts.NameOf(entry);
        m_isRecommended.SetActive(entry.isRecommended);
        // The id decides the globe, so a world looks the same here as in the list of the player's
        // own worlds.
        m_uiContinentIcon.SetFixedValuesByStringHash(entry.worldId);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The callback reads the fields at the moment of the click, so a later Set changes the
        // world that is opened without a new callback.
        Get<UiButton>()!.SetClickCallback(_ =>
        {
            m_dialog.OpenNewWorldConfirmationDialog(m_worldEntry);
            return true;
        });
    }
}
