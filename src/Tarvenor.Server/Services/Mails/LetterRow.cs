using Tarvenor.Server.Services.Inboxes;

namespace Tarvenor.Server.Services.Mails;

/// A mail: an encoded `shared.MessageHeader`, and an encoded `response.Message` without header.
public abstract class LetterRow : InboxRow
{
    /// Its rewards have not been claimed yet.
    public bool IsClaimable { get; set; }
}
