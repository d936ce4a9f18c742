/*
 * Tests how the client keeps its picture of the map right while the server is busy, loses messages
 * or answers late. LookAt moves the camera and lets the requester compare the new rectangle with
 * the one it knows. UnreliableServer records what is asked for and keeps each answer, with the
 * monsters as they were at the request, until Deliver dispatches it as a signal. PassOneSecond
 * moves time on and triggers repeats, and Settle ends the disturbances before the results are
 * compared.
 */
using Tarvenor.Core;
using Tarvenor.Frame.Services;
using Tarvenor.Injection;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.Client.Tests.WorldMap.Data;

public sealed class ViewportRequestTests : IDisposable
{
    static readonly WmRect s_start = new(116, 116, 24, 18);

    readonly MapDataRig _map = new();
    readonly UnreliableServer _server;
    readonly WmViewportRequester _requester;

    public ViewportRequestTests()
    {
        _server = new(_map);
        _requester = _map.Get<WmViewportRequester>();
        _requester.DynamicMapDataService = _server;
    }

    public void Dispose() => _map.Dispose();

    /// <summary>
    /// A request covers the camera plus 16 tiles on each side: columns 116 to 139 become 100 to
    /// 155. Moving to x = 136 needs 120 to 175, of which 156 to 175 is new. At x = -5 the start is
    /// clamped to 0 while 56 columns are kept, and at y = 630 the end is cut at 639.
    /// </summary>
    [Theory]
    [InlineData(126, 110, 24, 18, "")]
    [InlineData(136, 116, 24, 18, "strips 156..175 100..149")]
    [InlineData(136, 96, 24, 18, "strips 120..175 80..99, 156..175 100..129")]
    [InlineData(90, 90, 80, 80, "all 74..185 74..185")]
    [InlineData(-5, 630, 24, 18, "all 0..55 614..639")]
    public void The_camera_asks_only_for_what_it_lacks(int x, int y, int width, int height, string expected)
    {
        LookAt(s_start);
        LookAt(new(x, y, width, height));
        _requester.Update();
        Assert.Equal(expected == "" ? ["all 100..155 100..149"] : ["all 100..155 100..149", expected], _server.Requests);
    }

    [Fact]
    public void A_refused_request_changes_nothing_and_is_repeated()
    {
        _server.Monsters[new(101, 120)] = 1;
        LookAt(s_start);
        _server.Deliver(0);

        _server.IsBusy = true;
        LookAt(new(136, 116, 24, 18));
        // If the refused request already counted as sent, the rectangle would move to columns 120
        // to 175 and the monster at x = 101 would be dropped.
        _requester.Update(force: true);
        LookAt(s_start);
        Assert.Equal([1], _map.Shown);

        _server.IsBusy = false;
        // The request comes although the camera is back where it started, because the forced
        // update is still owed.
        _requester.Update();
        Assert.Equal(2, _server.Requests.Count);
    }

    [Fact]
    public void An_old_answer_that_overtakes_a_newer_one_for_the_same_rectangle_is_corrected()
    {
        _server.Monsters[new(120, 120)] = 1;
        LookAt(s_start);
        _server.Monsters.Clear();
        _requester.Update(force: true);
        // The newer, empty answer comes first, so the older one puts the monster back until
        // another request corrects it.
        _server.Deliver(1);
        _server.Deliver(0);
        Assert.Equal([1], _map.Shown);

        Settle();
        Assert.Empty(_map.Shown);
    }

    [Theory]
    [InlineData(0.0, false)]
    [InlineData(0.3, false)]
    [InlineData(0.0, true)]
    [InlineData(0.3, true)]
    public void Late_lost_and_reordered_answers_leave_no_ghosts_and_no_holes(double loss, bool reorders)
    {
        var dice = new Random(7);
        long lastId = 0;
        var camera = s_start;
        // Two monsters on the same tile overwrite each other, so there may be fewer than 6000. Ids
        // are not used twice, which makes a leftover from an old answer recognisable.
        for (int i = 0; i < 6000; i++) _server.Monsters[new(dice.Next(320), dice.Next(320))] = ++lastId;
        _server.Loses = () => dice.NextDouble() < loss;

        for (int round = 0; round < 150; round++)
        {
            for (int step = 0; step < 8; step++)
            {
                // Short moves can be served with strips, whereas a jump of up to 150 tiles can
                // leave the known rectangle entirely.
                int reach = dice.Next(12) == 0 ? 150 : 18;
                if (dice.Next(3) > 0)
                    camera.SetPos(Math.Clamp(camera.X + dice.Next(-reach, reach), -9, 300), Math.Clamp(camera.Y + dice.Next(-reach, reach), -9, 300));
                _server.IsBusy = dice.Next(5) == 0;
                LookAt(camera);
                if (dice.Next(4) == 0) Replace(camera, ++lastId, dice);
                while (_server.AnswersUnderWay > 0 && dice.Next(2) == 0) _server.Deliver(reorders ? dice.Next(_server.AnswersUnderWay) : 0);
                if (dice.Next(4) == 0) PassOneSecond();
            }
            Settle();

            var known = _map.Viewport.VisibleRectOnServer;
            // Ghosts show as surplus ids, holes as missing ones; sorting removes the order of
            // arrival.
            long[] expected = [.. _server.Monsters.Where(monster => known.Intersects(monster.Key)).Select(monster => monster.Value).Order()];
            var inTree = new List<AbstractWmPointOfInterest>();
            _map.Tree.GetPointOfInterests(_map.Tree.NodeBounds, inTree);
            Assert.Equal(expected, _map.Shown.Order());
            Assert.Equal(expected, inTree.Select(entity => entity.Id).Order());
            Assert.Equal(expected.Length, _map.Model.MonsterDataModel.Count);
        }
    }

    void LookAt(WmRect rect)
    {
        _map.LookAt(rect);
        _requester.Update();
    }

    /// <summary>Removes one monster near the camera and adds another one. The server reports it if it is in the rectangle of the last request.</summary>
    void Replace(WmRect camera, long id, Random dice)
    {
        var gone = _server.Monsters.Keys.FirstOrDefault(camera.Intersects);
        var come = new IntVector2(Math.Max(0, camera.X + dice.Next(camera.Width)), Math.Max(0, camera.Y + dice.Next(camera.Height)));
        _server.Monsters.Remove(gone);
        _server.Monsters[come] = id;
        // The monsters have to be changed before this, because the server collects its answer at
        // the moment of the request.
        if (_server.Watched.Intersects(gone) || _server.Watched.Intersects(come)) _requester.Update(force: true);
    }

    void PassOneSecond()
    {
        _map.Features.Step(1);
        _requester.RetryTimedOutRequests();
        _requester.Update();
    }

    /// <summary>Restores the network, after which the client has to stop sending requests.</summary>
    void Settle()
    {
        var loses = _server.Loses;
        _server.Loses = () => false;
        _server.IsBusy = false;
        for (int second = 0; second < 10; second++)
        {
            // The count is taken first, so answers to requests that are sent meanwhile wait for
            // the next second.
            for (int answers = _server.AnswersUnderWay; answers > 0; answers--) _server.Deliver(0);
            PassOneSecond();
        }
        Assert.False(_map.Viewport.HasPendingServerRequests);
        _server.Loses = loses;
    }

    /// <summary>Responds with the monsters at the time of the request, but only when the test triggers it.</summary>
    sealed class UnreliableServer(MapDataRig map) : FakeService, IDynamicMapDataService
    {
        readonly List<Action> _answers = [];

        public override string ServiceName => DynamicMapDataService.SERVICE_NAME;
        public override IReadOnlyList<Type>? AssociatedResponses => null;
        public Dictionary<IntVector2, long> Monsters { get; } = [];
        public List<string> Requests { get; } = [];
        public WmRect Watched { get; private set; }
        public bool IsBusy { get; set; }
        public Func<bool> Loses { get; set; } = () => false;
        public int AnswersUnderWay => _answers.Count;

        public void Deliver(int index)
        {
            var answer = _answers[index];
            _answers.RemoveAt(index);
            answer();
        }

        public bool RequestData(int minX, int minY, int maxX, int maxY, int zoomLevel)
        {
            var rect = WmRect.CreateRectByCoords(minX, minY, maxX, maxY);
            var answer = Collect(rect);
            return Receive($"all {Text(rect)}", rect, () => map.Get<DynamicMapDataServiceChangedSignal>().Dispatch(answer));
        }

        /// <summary>
        /// Only the strips carry monsters, but an accepted request makes the server watch the
        /// complete rectangle.
        /// </summary>
        public bool RequestPartialViewport(WmRect complete, WmRect[] strips)
        {
            var answer = new Resp.PartialViewport { completeViewport = MapViewports.ToMessage(complete), viewport = [.. strips.Select(Collect)] };
            return Receive($"strips {string.Join(", ", strips.Select(Text))}", complete, () => map.Get<ResponsePartialViewportSignal>().Dispatch(answer));
        }

        public Promise<Resp.Viewport> Leave() => new();
        public Promise<Resp.PlaceableCoordinates> Coordinates(long id) => new();
        public Promise<Resp.PlaceableCoordinates> LeaderCoordinates() => new();
        public Promise<Resp.AllianceCoordinates> AllianceCoordinates() => new();
        public Promise<Resp.PlaceableCoordinates> PlayerCoordinates(int playerId) => new();
        public Promise<Resp.MapFarmingGround> GetFarmingGroundInfo(long id) => new();

        static string Text(WmRect rect) => $"{rect.X}..{rect.X2} {rect.Y}..{rect.Y2}";
        /// <summary>
        /// The last column and row belong to the request, so the area is one tile wider and higher
        /// than its size says.
        /// </summary>
        static WmRect Tiles(WmRect request) => new(request.X, request.Y, request.Width + 1, request.Height + 1);

        /// <summary>
        /// A request and its answer are lost independently: with a loss of 0.3, 0.7 · 0.7 = 49 %
        /// get through. If just the answer is lost, Watched has already moved, so the server and
        /// the client disagree until a repeat.
        /// </summary>
        bool Receive(string text, WmRect complete, Action answer)
        {
            if (IsBusy) return false;
            Requests.Add(text);
            if (Loses()) return true;       // the request is lost
            Watched = Tiles(complete);
            if (!Loses()) _answers.Add(answer);
            return true;
        }

        Resp.Viewport Collect(WmRect request)
        {
            var tiles = Tiles(request);
            // The query is lazy, but the spread below runs it at once; at delivery it would return
            // the current monsters, and no answer could be outdated.
            var inside = Monsters.Where(monster => tiles.Intersects(monster.Key));
            return new()
            {
                viewport = MapViewports.ToMessage(request),
                monsters = [.. inside.Select(monster =>
                    new Resp.MapMonster { id = monster.Value, expiresAt = monster.Value, coordinates = MapDataRig.At(monster.Key.x, monster.Key.y) })],
            };
        }
    }
}
