using Tarvenor.Model;
using Tarvenor.Model.SystemMails;

namespace Tarvenor.Ui.Data.Mails;

/// <summary>The mails that the game itself has sent to the player.</summary>
public sealed class SystemMessagesDataProvider : MailDataProvider, ISystemMessagesDataProvider
{
    [Inject] public SystemMessageModel SystemMessageModel { get; set; }

    protected override IMessageModel<Resp.Message> Box => SystemMessageModel;

    public override UiMailType GetType(long id) => UiMailType.SystemMail;
}
