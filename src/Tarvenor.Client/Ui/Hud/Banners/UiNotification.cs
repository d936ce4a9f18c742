/*
 * Shows one notification on the banner and lets the player close it. SetNotification takes the
 * texts from CreateHeadline and CreateContent, the colour from the scheme and the icon from
 * GetIcon. NotificationBuilder sets the three fields, which must be there by the first frame, when
 * the close button gets its callback.
 */
using Tarvenor.Model.Notifications;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Hud.Banners;

/// <summary>The banner that shows a notification.</summary>
public sealed partial class UiNotification : UiView
{
    /// <summary>The banner's colours.</summary>
    public enum ColorScheme
    {
        Default = 0,
        Alliance = 1,
        Enemy = 2,
    }

    /// <summary>
    /// Indexed by the number of the ColorScheme, so the order must match and a new scheme needs a
    /// colour here: Alliance, 1, takes the colour of an ally.
    /// </summary>
    static readonly Color[] s_colors = [Theme.Gold400, Theme.Of(Relation.Ally), Theme.Of(Relation.Hostile)];

    [Authored] public BannerPart m_look;
    [Authored] public UiOpenCloseAnimator m_animator;
    [Authored] public UiButton m_closeButton;

    public void SetNotification(Notification notification, ColorScheme scheme)
    {
        var payload = notification.Payload;
        m_look.Show(GetIcon(payload), s_colors[(int)scheme], CreateHeadline(payload), CreateContent(payload));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_closeButton.SetClickCallback(_ =>
        {
            m_animator.Close();
            return true;
        });
    }

    /// <summary>The icon of the notification's building or mission, else that of its group.</summary>
    public static string GetIcon(Shr.NotificationPayload payload) =>
        UiEnumHelper.Convert(payload.buildingType) is var building and not UiBuildingType.Invalid ? $"building/{building}"
        : !string.IsNullOrEmpty(payload.missionId)
            ? "action/m_affairs" : NotificationSettings.GetIcon(NotificationSettings.GetGroup(UiEnumHelper.Convert(payload.notificationType)));
}
