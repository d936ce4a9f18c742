namespace Tarvenor.Injection;

/// <summary>The promise that a service returns for a response without content. All its requests share it, so any response or push can resolve it.</summary>
public sealed class Promise
{
    readonly Promise<bool> _promise;

    public Promise() : this(new()) { }
    Promise(Promise<bool> promise) => _promise = promise;
    public static Promise Done() => new(Promise<bool>.Done(true));

    public Promise Then(Action call)
    {
        _promise.Then(_ => call());
        return this;
    }

    public Promise OnFail(Action<Exception> call)
    {
        _promise.OnFail(call);
        return this;
    }

    public void Resolve() => _promise.Resolve(true);
    public void Fail(Exception e) => _promise.Fail(e);
}
