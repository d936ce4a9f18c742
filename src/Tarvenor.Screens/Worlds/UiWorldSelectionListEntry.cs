/*
 * Shows one of the player's worlds, or serves as the button for starting in a new one. Set or
 * SetAsNewWorldButton fills the entry, and SetAsCurrent may follow Set. All three go through Mark,
 * which stores the state and adapts the look. OnPlay later reads that state to decide what a click
 * does.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Profiles;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Frame.WorldSelection.WorldSelectionModel;

namespace Tarvenor.Ui.Screens.Worlds;

/// <summary>A world in which the player has a city, or the entry that opens the list of other worlds.</summary>
public sealed class UiWorldSelectionListEntry : UiListEntry
{
    const string NEW_WORLD_UV_STRING = "ABC";
    const float WORLD_ICON_SCALE_ACTIVE = 1.2f, WORLD_ICON_SCALE = 0.9f;

    [Authored] public UiContinentIcon m_uiContinentIcon;
    [Authored] public Text m_worldNameText, m_playerNameText, m_palaceLevelText, m_powerText;
    [Authored] public UiPlayerProfileImage m_playerProfileImage;
    /// <summary>The object that contains power and palace level.</summary>
    [Authored] public SceneObject m_city;

    UiWorldSelectionDialog m_dialog = null!;
    WorldEntry m_worldEntry;

    public bool IsNewWorldButton { get; private set; }
    public bool IsCurrentWorld { get; private set; }

    public void Set(UiWorldSelectionDialog dialog, WorldEntry entry)
    {
        (m_dialog, m_worldEntry) = (dialog, entry);
        Mark(isNew: false, isCurrent: false, entry.isDisabled);
        m_worldNameText.Value = WorldParts.NameOf(entry);
        ShowPlayer(!entry.isDisabled);
        m_uiContinentIcon.SetFixedValuesByStringHash(entry.worldId);
        // A disabled world shows only its name and globe. The player's details may still hold
        // values of an earlier world, but ShowPlayer has hidden them.
        if (entry.isDisabled) return;
        // Tag "TAG" and name "Kim" give "TAG | Kim". Without a tag the separator is left out too.
        string alliance = entry.allianceTag != null ? $"{ForeignText.Clean(entry.allianceTag)} | " : "";
        m_playerNameText.Value = alliance + ForeignText.Clean(entry.playerName ?? "");
        m_palaceLevelText.Value = UiTextTools.FormatResourceValue(entry.palaceLevel);
        m_powerText.Value = UiTextTools.FormatResourceValue(entry.power);
        m_playerProfileImage.Initialize(entry.avatarId, isRallyInitiator: false, isLocalPlayer: true, playerId: -1, isEnemy: false);
    }

    /// <summary>
    /// Leaves m_worldEntry as it is, since OnPlay does not read it for this kind of entry.
    /// </summary>
    public void SetAsNewWorldButton(UiWorldSelectionDialog dialog)
    {
        m_dialog = dialog;
        Mark(isNew: true, isCurrent: false, isDisabled: false);
        m_worldNameText.Value = UiTextTools.Localize("base.title.NewWorldSelection");
        ShowPlayer(false);
        // A constant text gives this button the same globe each time.
        m_uiContinentIcon.SetFixedValuesByStringHash(NEW_WORLD_UV_STRING);
    }

    public void SetAsCurrent()
    {
        Mark(isNew: false, isCurrent: true, isDisabled: false);
        // Rotation sets the current world apart. A later Set would stop it, because fixing the
        // angle switches the keyword on again.
        m_uiContinentIcon.SetRandomRotating();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Get<UiButton>()!.SetClickCallback(OnPlay);
    }

    bool OnPlay(UiButton button)
    {
        // The button for new worlds is checked first. Clicks on the current or a disabled world do
        // nothing.
        if (IsNewWorldButton) m_dialog.OpenNewWorldDialog();
        else if (!IsCurrentWorld && !Disabled) m_dialog.SwitchToWorld(m_worldEntry);
        return true;
    }

    /// <summary>
    /// Writes every flag and every part of the look on each call, including the null mark and the
    /// smaller scale, so that an entry filled again keeps nothing of its former role.
    /// </summary>
    void Mark(bool isNew, bool isCurrent, bool isDisabled)
    {
        (IsNewWorldButton, IsCurrentWorld, Disabled) = (isNew, isCurrent, isDisabled);
        var look = Get<RowPart>()!;
        look.Chosen = isCurrent;
        look.Mark = isNew ? Theme.Gold400 : null;
        m_uiContinentIcon.Transform.LocalScale = new(isCurrent ? WORLD_ICON_SCALE_ACTIVE : WORLD_ICON_SCALE);
    }

    void ShowPlayer(bool isKnown)
    {
        m_playerNameText.SceneObject.SetActive(isKnown);
        m_playerProfileImage.SceneObject.SetActive(isKnown);
        m_city.SetActive(isKnown);
    }
}
