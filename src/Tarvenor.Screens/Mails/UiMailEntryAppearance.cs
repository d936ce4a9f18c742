/*
 * Chooses icons and text styles for one message; the sender and subject texts themselves are not
 * written here. Apply reads the report header if the mailbox has reports, derives an appearance
 * type from the message, and passes it to ShowLargeIcon, while ShowRightIcon works from the header
 * alone. The view stores nothing about the message, so Apply must be called again when the message
 * or its read state changes.
 */
using Tarvenor.Services.Logging;
using Tarvenor.Ui.Data.Mails;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>Gives a mail or report its pictures and text styles: in a row of the mailbox, and above an opened message.</summary>
public sealed class UiMailEntryAppearance : UiView
{
    [Authored] public Image m_largeIcon;
    /// <summary>Replaces the large icon for mails from players.</summary>
    [Authored] public FacePart m_playerIcon;
    /// <summary>The resource or beast that a report is about, or a worship icon for a new shrine.</summary>
    [Authored] public UiIcon m_rightIcon;
    [Authored] public Text m_subjectResourceAmount;
    [Authored] public Text m_sender, m_subject;
    /// <summary>The styles of unread messages.</summary>
    [Authored] public TextKind m_senderStyleUnread = Theme.Heading, m_subjectStyleUnread = Theme.Small;
    [Authored] public TextKind m_senderStyleRead = Theme.Quiet, m_subjectStyleRead = Theme.Label;

    public void Apply(IMailDataProvider box, long id, bool read)
    {
        // Null for a mailbox without reports. The header then keeps its default values, and
        // ShowRightIcon still runs with them.
        var reports = box as IReportDataProvider;
        var header = default(ReportHeaderInfo);
        reports?.GetHeaderInfo(id, out header);
        // Needs the filled header, because the look of a report also depends on its location and
        // resource types.
        var type = GetAppearanceType(box, reports, header, id);
        ShowLargeIcon(type, box, id);
        ShowRightIcon(header);
        Parts.Dress(m_sender, read ? m_senderStyleRead : m_senderStyleUnread);
        Parts.Dress(m_subject, read ? m_subjectStyleRead : m_subjectStyleUnread);
    }

    /// <summary>
    /// Decided by the alliance tags of the player and the sender.
    /// </summary>
    static bool IsEnemy(IMailDataProvider box, long id) =>
        MailAppearances.IsEnemy(Data.PlayerDataProvider.GetAllianceTag(), box.GetSender(id).allianceTag);

    static UiMailEntryAppearanceType GetAppearanceType(IMailDataProvider box, IReportDataProvider? reports, ReportHeaderInfo header, long id)
    {
        // The message's own type decides, not the mailbox. System mails and player mails return
        // early, so everything below is treated as a report.
        var type = box.GetType(id);
        if (type == UiMailType.SystemMail) return UiMailEntryAppearanceType.MailSystem;
        if (type == UiMailType.Mail) return MailAppearances.OfMail(isForAlliance: box.GetAllianceId(id) > 0, IsEnemy(box, id));
        var look = reports == null
            ? UiMailEntryAppearanceType.Default
            : MailAppearances.OfReport(type,
                new(reports.GetSummaryType(id), reports.IsPositiveReport(id), reports.IsAttackReport(id), header.locationType, header.resourceType));
        // An unknown look is only logged. Default is still returned, and ShowLargeIcon then asks
        // for the icon "mail/Default".
        if (look == UiMailEntryAppearanceType.Default) Logger.Error(null, $"Unable to derive appearance type for report type {type}");
        return look;
    }

    void ShowLargeIcon(UiMailEntryAppearanceType type, IMailDataProvider box, long id)
    {
        // Only these two types show the sender's face; other mails and all reports use the large
        // icon. Both objects are switched each time, because a reused row may have shown the other
        // kind before.
        bool isPlayer = type is UiMailEntryAppearanceType.MailAlly or UiMailEntryAppearanceType.MailEnemy;
        m_playerIcon.SceneObject.SetActive(isPlayer);
        m_largeIcon.SceneObject.SetActive(!isPlayer);
        if (isPlayer) m_playerIcon.Show($"avatar_{box.GetSender(id).avatar}", Theme.Of(IsEnemy(box, id) ? Relation.Neutral : Relation.Ally));
        else m_largeIcon.Sprite = Art.Icon($"mail/{type}");
    }

    void ShowRightIcon(ReportHeaderInfo header)
    {
        bool hasResource = header.resourceType != UiResourceType.Invalid, hasBeast = !string.IsNullOrEmpty(header.guardianType);
        m_rightIcon.SceneObject.SetActive(hasResource || hasBeast);
        // The first match wins: a resource goes before collected guardian material, and the
        // material before the guardian itself. A report with a guardian and its material thus
        // shows the material.
        if (header.shrineSpawned) m_rightIcon.Set(UiResourceType.Worship);
        else if (hasResource) m_rightIcon.Set(header.resourceType);
        else if (header.collectedGuardianMaterial != UiResourceType.Invalid) m_rightIcon.Set(header.collectedGuardianMaterial);
        else if (hasBeast) m_rightIcon.SetGuardian(header.guardianType!);
        // An amount of 0 hides the number, while the icon of the resource stays.
        m_subjectResourceAmount.SceneObject.SetActive(hasResource && header.resourceAmount > 0);
        m_subjectResourceAmount.Value = UiTextTools.FormatResourceValue(header.resourceAmount);
    }
}
