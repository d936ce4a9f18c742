using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Mails;

/// <summary>Validates the mails of players and delivers them.</summary>
sealed class PostOffice(World world, MailBook mails, PlayerBook players, BotRoster bots, AllianceBook alliances, StaticDataBook definitions)
{
    /// <summary>The rate limit: this many mails per player within this many seconds.</summary>
    const int MOST_MAILS = 10, SECONDS = 60;
    const int MOST_RECIPIENTS = 20;

    readonly Dictionary<long, Queue<long>> _sent = [];

    public void Send(long sender, Req.Message request, PushQueue push)
    {
        var letter = request.header ?? new();
        var alliance = letter.toAllianceId == 0 ? null : alliances.Find(letter.toAllianceId) ?? throw AllianceRefusal.Gone();
        if (alliance != null && alliances.Of(sender)?.Id != alliance.Id) throw Refusal.NotAllowed();
        string subject = ReadText(letter.subject, definitions.Data.maximumSubjectLength, hasLines: false);
        string body = ReadText(request.body, definitions.Data.maximumMailBodyLength, hasLines: true);
        var recipients = alliance != null ? Allies(sender, alliance) : letter.recipients.Distinct(StringComparer.OrdinalIgnoreCase).Select(Find).ToList();
        if (alliance == null && recipients.Count is (0 or > MOST_RECIPIENTS)) throw Refusal.BadText();
        CountMail(sender);

        List<string> names = [.. recipients.Select(recipient => recipient.Name)];
        foreach (long player in recipients.Select(recipient => recipient.Player).Where(player => player != 0))
        {
            var header = new Shr.MessageHeader
            {
                sender = players.Info(sender),
                recipients = alliance == null ? [.. names] : [],
                subject = subject,
                type = Shr.MessageType.MAIL,
                toAllianceId = alliance?.Id ?? 0,
                toAllianceName = alliance?.Name ?? "",
                toAllianceTag = alliance?.Tag ?? "",
            };
            mails.Add(player, new() { header = header, body = body }, push);
        }
    }

    /// <summary>Returns all other members that are players.</summary>
    List<(long Player, string Name)> Allies(long sender, AllianceRow alliance) => [.. alliances.MembersOf(alliance.Id)
        .Where(member => member.Owner != sender && players.Exists(member.Owner)).Select(member => (member.Owner, players.Get(member.Owner).Name))];

    /// <summary>Returns 0 as the player for bots, which have a name but no mailbox.</summary>
    (long Player, string Name) Find(string name)
    {
        var player = world.Table<PlayerRow>().All.FirstOrDefault(row => row.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
        if (player != null) return (player.Owner, player.Name);
        return bots.IsNameTaken(name) ? (0, name) : throw Refusal.UnknownName();
    }

    void CountMail(long sender)
    {
        if (!_sent.TryGetValue(sender, out var times)) _sent[sender] = times = [];
        while (times.Count > 0 && times.Peek() <= world.Now - SECONDS) times.Dequeue();
        if (times.Count >= MOST_MAILS) throw Refusal.TooEarly();
        times.Enqueue(world.Now);
    }

    static string ReadText(string text, int mostCharacters, bool hasLines)
    {
        text = text.ReplaceLineEndings("\n");
        bool isReadable = text.All(letter => !char.IsControl(letter) || hasLines && letter is '\n' or '\t');
        if (text.Length == 0 || text.Length > mostCharacters || !isReadable) throw Refusal.BadText();
        return ForeignText.Clean(text);
    }
}
