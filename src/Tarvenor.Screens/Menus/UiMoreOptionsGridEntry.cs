/*
 * Fills a menu tile with the picture, caption and badge of one option. Initialize is the one place
 * here that reads the avatar and the unread count, so a later change shows after the next call.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Profiles;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Ui.Widgets.Menus.MoreOptionsDefinition;

namespace Tarvenor.Ui.Screens.Menus;

/// <summary>One tile of the menu behind "More".</summary>
public sealed class UiMoreOptionsGridEntry : UiListEntry
{
    [Authored] public ActionPart m_look;
    /// <summary>The line between this tile and the next one of its row.</summary>
    [Authored] public SceneObject m_separator;

    public OptionEntry OptionsEntry { get; private set; }

    public void ActivateSeparator(bool active) => m_separator.SetActive(active);

    public void Initialize(OptionEntry option)
    {
        OptionsEntry = option;
        // The profile tile shows the player's current avatar, and its m_sprite goes unused.
        bool isProfile = option.m_optionType == OptionType.OpenPlayerProfile;
        if (isProfile) m_look.Picture.Sprite = PlayerProfileImageMapping.GetImageForAvatar(Data.PlayerDataProvider.GetAvatar());
        else m_look.Picture.Show(option.m_sprite);
        m_look.Caption.Value = UiTextTools.Localize(option.m_labelKey);
        // Tiles that don't open Mail get 0 explicitly, so a tile that is initialized again can't
        // keep an old count.
        m_look.Badge.Count = option.m_dialogToOpen == DialogType.Mail ? Data.SystemMessagesDataProvider.GetUnreadCount() : 0;
    }
}
