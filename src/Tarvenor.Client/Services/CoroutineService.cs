using System.Collections;
using Tarvenor.Services.Promises;

namespace Tarvenor.Services;

/// <summary>The component that runs the coroutines of an `ICoroutineService`, for as long as its object is active.</summary>
public class CoroutineService : Component, ICoroutineService
{
    public virtual PromiseEnumerator StartCoroutineWithPromise(IEnumerator routine) => Start(new PromiseEnumerator(this, routine));

    /// <param name="maxIterationsInSameFrame">How many nested routines in a row may end without waiting for the next frame.</param>
    public virtual DirectChainPromiseEnumerator StartCoroutineWithDirectChainPromise(IEnumerator routine, int maxIterationsInSameFrame) =>
        Start(new DirectChainPromiseEnumerator(this, routine, maxIterationsInSameFrame));

    public virtual void Dispose()
    {
        if (this.Exists()) Life.DestroyNow(SceneObject);
        GC.SuppressFinalize(this);
    }

    T Start<T>(T promise) where T : APromiseEnumerator
    {
        StartCoroutine(promise);
        return promise;
    }
}
