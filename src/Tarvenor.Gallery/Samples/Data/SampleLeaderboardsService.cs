/*
 * Works out leaderboard rows from their rank instead of storing them, so the same rank gives the
 * same row on each request. Meta puts a board's identification and length into the model, and List
 * adds one page of rows plus the player's own entry. Both update the model before they return. The
 * sample player and his alliance come from PlayerModel, whose PlayerInfo must be set before List
 * is called.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Model.Leaderboards;
using Tarvenor.Model.Players;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>Ranks the sample player third among two hundred, and his alliance first among thirty.</summary>
sealed class SampleLeaderboardsService : FakeService, ILeaderboardsService, ISampleData
{
    /// <summary>
    /// OWN_RANK counts for the players' board only; the alliance's first place is written into
    /// OwnEntry and Entry.
    /// </summary>
    const int PLAYERS = 200, ALLIANCES = 30, OWN_RANK = 3;
    const long BEST = 9_840_000;

    static readonly string[] s_names = ["Senenmut", "Khaemwaset", "Nefret", "Ankhaf", "Meritaten", "Djedi", "Tiye", "Hapuseneb", "Iset", "Userhet"];

    [Inject] public LeaderboardsDataModel Model { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }

    public override string ServiceName => LeaderboardsService.SERVICE_NAME;
    public override IReadOnlyList<Type>? AssociatedResponses => null;
    /// <summary>
    /// List has already updated the model when it returns, so no request is ever left open.
    /// </summary>
    public bool IsListRequestPending => false;

    public void BindDoubles(Binder binder) => binder.Substitute<ILeaderboardsService, SampleLeaderboardsService>();
    public void Fill(Binder binder, long now) { }

    public Promise Meta(UiLeaderboardContext context, UiLeaderboardType type)
    {
        var answer = new Resp.LeaderBoardInfoResponse { identification = Board(context, type), completeCount = Length(context) };
        Answer(answer);
        Model.Update(answer);
        return Promise.Done();
    }

    /// <summary>
    /// The offset counts from zero and ranks from one: offset 190 with count 20 gives players 191
    /// to 200, cut off at the board's length. The offset must not exceed that length, because Range
    /// throws on a negative count.
    /// </summary>
    public bool List(UiLeaderboardContext context, UiLeaderboardType type, int offset, int count)
    {
        var entries = Enumerable.Range(offset + 1, Math.Min(count, Length(context) - offset)).Select(rank => Entry(context, rank));
        Model.Update(new Resp.LeaderBoard { identification = Board(context, type), entries = [.. entries], myEntry = OwnEntry(context) }, offset);
        return true;
    }

    static int Length(UiLeaderboardContext context) => context == UiLeaderboardContext.Players ? PLAYERS : ALLIANCES;

    static Shr.LeaderBoardIdentification Board(UiLeaderboardContext context, UiLeaderboardType type) =>
        new() { context = UiEnumHelper.Convert(context), type = UiEnumHelper.Convert(type) };

    Resp.LeaderBoardEntry OwnEntry(UiLeaderboardContext context) => Entry(context, context == UiLeaderboardContext.Players ? OWN_RANK : 1);

    /// <summary>
    /// Rank 2 among players gives "Meritaten2" of "House of Nefret" with 4,920,000 points.
    /// Multiplying by 7 keeps player names out of step with alliance names, and every fourth rank
    /// has no alliance unless it is the player's own. Rank 1 takes the player's alliance, or an
    /// invented one if he has none.
    /// </summary>
    Resp.LeaderBoardEntry Entry(UiLeaderboardContext context, int rank)
    {
        var own = PlayerModel.PlayerInfo!;
        var alliance = rank == 1 && own.alliance is { } mine
            ? new Shr.AllianceInfo { id = mine.id, name = mine.name, tag = mine.tag }
            : new() { id = 900 + rank, name = $"House of {s_names[rank % s_names.Length]}", tag = s_names[rank % s_names.Length][..3].ToUpperInvariant() };
        var player = rank == OWN_RANK
            ? new Shr.PlayerInfo { id = own.id, name = own.name, alliance = own.alliance }
            : new() { id = 500 + rank, name = $"{s_names[rank * 7 % s_names.Length]}{rank}", alliance = rank % 4 == 0 ? null : alliance };
        bool isPlayer = context == UiLeaderboardContext.Players;
        return new() { rank = rank, points = BEST / rank, playerInfo = isPlayer ? player : null, allianceInfo = isPlayer ? null : alliance };
    }
}
