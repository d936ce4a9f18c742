using Tarvenor.Server.Services.Inboxes;

namespace Tarvenor.Server.Services.Mails;

/// A mail: an encoded `shared.MessageHeader`, and an encoded `response.Message` without header.
public abstract class LetterRow : InboxRow
{
    /// True until the rewards have been claimed.
    public bool IsClaimable { get; set; }
}
