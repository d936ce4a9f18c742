/*
 * Reads letters by id from a mailbox model and turns them into what the UI shows. Every answer
 * goes through Box, which a subclass overrides to serve another mailbox with the same code. Texts
 * written by the server as keys take the path GetRawBody, LocalizeLine, Localize, ToArgument;
 * other texts are returned as they came. A letter that is not loaded has no message and no header,
 * and each method has a default for that.
 */
using Tarvenor.Core;
using Tarvenor.Model;
using Tarvenor.Model.Mails;
using Tarvenor.Model.Players;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Data.Mails;

/// <summary>The player's mails. Server-made mails contain text keys with arguments, which become texts here.</summary>
public class MailDataProvider : IMailDataProvider
{
    /// <summary>The line of a server-made mail that holds each text.</summary>
    public enum LocaIndex
    {
        /// <summary>
        /// The numbers are line positions in the raw body, so they must follow the server's layout.
        /// </summary>
        Sender = 0,
        Subject = 1,
        Body = 2,
    }

    /// <summary>
    /// Stands between a text key and its arguments within one line.
    /// </summary>
    const char ARGUMENT_SEPARATOR = '\u001F';
    const string OWN_NAME = "%nickname%";

    [Inject] public MessageModel MailModel { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }

    /// <summary>The mailbox that the answers are about.</summary>
    protected virtual IMessageModel<Resp.Message> Box => MailModel;

    public int GetUnreadCount() => Box.GetUnreadCount();
    public int GetCount() => Box.GetCount();
    public long GetId(int index) => Box.GetId(index);
    public int GetIndex(long id) => Box.GetIndex(id);
    public long GetPrevId(long id) => Box.GetPrevId(id);
    public long GetNextId(long id) => Box.GetNextId(id);
    public void GetAllIds(HashSet<long> ids) => Box.GetAllIds(ids);
    public bool CheckNeededUpdateRange(int wantedStartIndex, int wantedCount, out int neededStartIndex, out int neededCount) =>
        Box.GetNeededUpdateRange(wantedStartIndex, wantedCount, out neededStartIndex, out neededCount);

    /// <summary>
    /// Invalid tells that the letter is not loaded; a subclass may answer otherwise.
    /// </summary>
    public virtual UiMailType GetType(long id) => Box.GetMessage(id) == null ? UiMailType.Invalid : UiMailType.Mail;
    public bool HasBeenRead(long id) => Header(id)?.read ?? false;
    public bool NeedsLocalization(long id) => Header(id)?.needsLocalization ?? false;
    public long GetTimestamp(long id) => Header(id)?.sent ?? 0;
    public int GetAllianceId(long id) => Header(id)?.toAllianceId ?? 0;
    /// <summary>
    /// Gives a new list, so callers can change it without touching the header.
    /// </summary>
    public List<string>? GetRecipients(long id) => Header(id) is { } header ? [.. header.recipients] : null;

    public string GetTitle(long id) => UiTextTools.FormatPlayerName(GetSender(id), withAllianceTag: false);
    public string GetSubject(long id) => NeedsLocalization(id) ? LocalizeLine(id, LocaIndex.Subject) : Header(id)?.subject ?? "";
    public string GetBody(long id) => NeedsLocalization(id) ? LocalizeLine(id, LocaIndex.Body) : GetRawBody(id);
    public string GetButtonText(long id) => Box.GetMessage(id)?.linkText ?? "";
    public string GetButtonLinkUrl(long id) => Box.GetMessage(id)?.linkUrl ?? "";

    public UiPlayerInfo GetSender(long id)
    {
        // Only the name is filled here, since the sender is a line of text and no player.
        if (NeedsLocalization(id)) return new() { name = LocalizeLine(id, LocaIndex.Sender) };
        return Header(id)?.sender is { } sender ? new(sender) : default;
    }

    public bool IsHeaderOnly(long id)
    {
        if (Box.GetMessage(id) is not { } message) return true;
        // A mail is complete once it has a body, any other type once a report is attached.
        return GetType(id) == UiMailType.Mail ? string.IsNullOrEmpty(message.body) : message.attachedReport == null;
    }

    public int GetRewardTypeCount(long id) => Box.GetMessage(id)?.rewards.Count ?? 0;
    /// <summary>
    /// A count above 0 proves that the message is loaded; the header is then taken to be there.
    /// </summary>
    public bool CanClaimRewards(long id) => GetRewardTypeCount(id) > 0 && Header(id)!.claimable;

    public bool GetReward(long id, int index, out string? category, out string? type, out int amount)
    {
        // An amount beyond the range of int is cut to its limit: 3,000,000,000 becomes
        // 2,147,483,647.
        var reward = index < 0 ? null : Box.GetMessage(id)?.rewards.ElementAtOrDefault(index);
        (category, type, amount) = (reward?.category, reward?.type, (int)Math.Clamp(reward?.amount ?? 0, int.MinValue, int.MaxValue));
        return reward != null;
    }

    Shr.MessageHeader? Header(long id) => Box.GetMessage(id)?.header;

    /// <summary>
    /// Falls back to the header's summary while the body is missing, so that keys can become texts
    /// before the whole letter is loaded.
    /// </summary>
    string GetRawBody(long id)
    {
        string? body = Box.GetMessage(id)?.body;
        return string.IsNullOrEmpty(body) ? Header(id)?.summary ?? "" : body;
    }

    /// <summary>
    /// For a body of three lines, Subject takes the second. A missing or empty line gives an empty
    /// text.
    /// </summary>
    string LocalizeLine(long id, LocaIndex index) =>
        GetRawBody(id).Split('\n').ElementAtOrDefault((int)index) is { Length: > 0 } line ? Localize(line.Split(ARGUMENT_SEPARATOR)) : "";

    /// <summary>The first part is a text key, the others are its arguments.</summary>
    string Localize(string[] parts)
    {
        string text = UiTextTools.Localize(parts[0]);
        try
        {
            // The first argument after the key fills placeholder 0. If text and arguments do not
            // fit together, the text is shown with its placeholders rather than failing.
            return StringFormat.Format(text, [.. parts.Skip(1).Select(ToArgument)]);
        }
        catch (FormatException)
        {
            return text;
        }
    }

    string ToArgument(string part)
    {
        // The server's mark for the player's own name, in any case; empty while the player's data
        // is not there.
        if (part.Equals(OWN_NAME, StringComparison.OrdinalIgnoreCase)) return PlayerModel.PlayerInfo?.name ?? "";
        // A leading space marks a server: " 12" puts "12" into the text for servers. Other parts
        // go through ForeignText.Clean before they are shown.
        return part.StartsWith(' ') ? UiTextTools.Localize("base.server", part.Trim(), useCache: true) : ForeignText.Clean(part);
    }
}
