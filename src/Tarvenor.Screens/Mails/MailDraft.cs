using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>A mail that the player has begun. The way back from another screen leads to it.</summary>
sealed class MailDraft : IDialogContext
{
    public string User { get; private set; } = "";
    public string Subject { get; private set; } = "";
    public string Body { get; private set; } = "";
    /// <summary>0 for a mail to a player.</summary>
    public int AllianceId { get; private set; }
    public string AllianceName { get; private set; } = "";

    public MailDraft Keep(string user, string subject, string body, int allianceId, string allianceName)
    {
        (User, Subject, Body, AllianceId, AllianceName) = (user, subject, body, allianceId, allianceName);
        return this;
    }

    /// <summary>True if a form that begins with these values can go on with this mail.</summary>
    public bool Fits(string user, string subject, int allianceId) =>
        Body != "" && (user == "" || (user, allianceId) == (User, AllianceId)) && (subject == "" || subject == Subject);

    /// <summary>Once the mail is sent, the way back leads to an empty form.</summary>
    public void Empty() => Keep("", "", "", 0, "");
}
