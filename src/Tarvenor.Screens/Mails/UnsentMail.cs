namespace Tarvenor.Ui.Screens.Mails;

/// <summary>The last mail with a text that was in the form. The next one that fits goes on with it, unless it was sent or given up.
/// It outlives the form, which is destroyed when memory runs low.</summary>
public sealed class UnsentMail
{
    internal MailDraft Draft { get; set; } = new();
}
