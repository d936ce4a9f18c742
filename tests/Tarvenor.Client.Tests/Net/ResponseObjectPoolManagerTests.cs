/*
 * Checks how messages are taken from the pool when they are parsed and how they return to it. A
 * returned message is cleared and offered to the next Deserialize of its type; while an answer is
 * being handled, both are put off until the outermost handling scope ends. Receive supplies parsed
 * messages, and the tests compare references to tell a reused object from a new one.
 */
using Tarvenor.Frame;
using Tarvenor.Injection;
using Tarvenor.Net;
using Tarvenor.Proto.Response;

namespace Tarvenor.Client.Tests.Net;

public class ResponseObjectPoolManagerTests
{
    class Model : TvModel;

    readonly ResponseObjectPoolManager _pool = new();
    readonly IGameDataFactory _factory;
    readonly Model _model;

    public ResponseObjectPoolManagerTests()
    {
        // Factory and model share this one pool, so what the model returns is what the factory
        // hands out next.
        _factory = new ProtobufGameDataFactory(_pool);
        var binder = new Binder();
        binder.Value(_pool);
        binder.Value(_factory);
        binder.Single<Model>();
        _model = binder.Get<Model>();
    }

    CohortiaTestGroups Receive(params string[] names)
    {
        var sent = new CohortiaTestGroups();
        sent.testGroups.AddRange(names.Select(name => new CohortiaTestGroup { test = name }));
        // Unknown fields of a newer server must not accumulate in a pooled message.
        byte[] bytes = [.. _factory.Serialize(sent), 0xF8, 0x07, 0x01];
        var received = (CohortiaTestGroups)_factory.Deserialize(sent.WireName, bytes)!;
        // The extra field must come out exactly once. If a reused message kept the one from its
        // previous use, the bytes would be longer than those received.
        Assert.Equal(bytes, _factory.Serialize(received));
        return received;
    }

    [Fact]
    public void Returned_message_is_used_again_as_if_it_were_new()
    {
        var (first, second) = (Receive("a", "b"), Receive("c"));
        _model.RecycleResponseObject(first);
        _model.RecycleResponseObject(second);
        // The message returned last is taken first: second, then first. After that the pool is
        // empty and "f" gets a new object.
        Assert.Same(second, Receive("d"));
        Assert.Same(first, Receive("e"));
        Assert.Equal("e", Assert.Single(first.testGroups).test);
        Assert.NotSame(first, Receive("f"));
    }

    [Fact]
    public void Values_get_their_defaults_back()
    {
        var data = new StaticStartupData { maxAllianceMembers = 7 };
        _model.RecycleResponseObject(data);
        // Clearing restores the field's own default of 50, not zero.
        Assert.Equal(50, data.maxAllianceMembers);
    }

    [Fact]
    public void What_is_returned_while_an_answer_is_handled_stays_whole_until_the_end()
    {
        var answer = Receive("a");
        using (_pool.BeginHandling())
        {
            // The inner scope ends here, but the outer one is still open, so the message keeps its
            // content and is not handed out for "b".
            using (_pool.BeginHandling()) _model.RecycleResponseObject(answer);
            Assert.Single(answer.testGroups);
            Assert.NotSame(answer, Receive("b"));
        }
        Assert.Empty(answer.testGroups);
        Assert.Same(answer, Receive("c"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Second_return_is_refused(bool whileHandling)
    {
        var answer = Receive("a");
        // A using statement accepts null and then does nothing, so the same body covers both
        // cases.
        using (whileHandling ? _pool.BeginHandling() : null as IDisposable)
        {
            Assert.True(_pool.RecycleObject(answer.WireName, answer));
            // Accepting the object twice would let two later messages share one instance. The last
            // two checks show that it is handed out once.
            Assert.False(_pool.RecycleObject(answer.WireName, answer));
        }
        Assert.Same(answer, Receive("b"));
        Assert.NotSame(answer, Receive("c"));
    }

    /// <summary>Many records arrive inside other messages and are returned one by one, but never taken again.</summary>
    [Fact]
    public void The_pool_does_not_grow_for_ever()
    {
        for (int i = 0; i < 1000; i++) _model.RecycleResponseObject(new CohortiaTestGroup());
        int spares = 0;
        while (_pool.GetObject(new CohortiaTestGroup().WireName) != null) spares++;
        Assert.InRange(spares, 1, 100);
    }

    [Fact]
    public void Unknown_name_gives_nothing() => Assert.Null(_factory.Deserialize("com.quillmare.unknown", [1, 2]));
}
