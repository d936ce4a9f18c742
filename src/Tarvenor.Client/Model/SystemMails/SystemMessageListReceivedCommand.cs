namespace Tarvenor.Model.SystemMails;

/// <summary>Stores one page of the list of system mails.</summary>
public sealed class SystemMessageListReceivedCommand : Command
{
    [Inject] public Resp.SystemMailHeaderList List { get; set; }
    [Inject] public SystemMessageModel Model { get; set; }

    public override void Execute() => Model.Add(List.headers, List.offset);
}
