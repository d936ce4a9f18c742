/*
 * Checks who hears the answers of a Promise: callbacks waiting at that moment, failure handlers in
 * place of them, or everybody at once after Done. Callbacks write to _log, and its order is
 * compared.
 */
namespace Tarvenor.Injection.Tests;

public class PromiseTests
{
    readonly List<string> _log = [];

    [Fact]
    public void Each_answer_reaches_those_who_waited_for_it()
    {
        var promise = new Promise<int>();
        promise.Then(n =>
        {
            _log.Add($"first {n}");
            promise.Then(m => _log.Add($"third {m}"));
        }).Then(n => _log.Add($"second {n}"));
        promise.Resolve(1);
        promise.Resolve(2);
        promise.Resolve(3);
        // "third" is added while 1 is being delivered, so it waits for 2. Nobody is left to hear
        // 3.
        Assert.Equal(["first 1", "second 1", "third 2"], _log);
    }

    [Fact]
    public void Failure_takes_the_place_of_the_answer()
    {
        var promise = new Promise();
        promise.Then(() => _log.Add("answer")).OnFail(e => _log.Add(e.Message));
        promise.Fail(new InvalidDataException("broken"));
        promise.Resolve();
        promise.Fail(new InvalidDataException("unheard"));
        // After the first failure, neither the later answer nor the later failure is heard.
        Assert.Equal(["broken"], _log);
    }

    [Fact]
    public void Done_answers_everybody_at_once()
    {
        var done = Promise<string>.Done("here");
        for (int i = 0; i < 2; i++) done.Then(_log.Add).OnFail(e => _log.Add(e.Message));
        Promise.Done().Then(() => _log.Add("and there"));
        Assert.Equal(["here", "here", "and there"], _log);
    }
}
