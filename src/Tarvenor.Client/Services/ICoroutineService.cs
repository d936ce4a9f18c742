using System.Collections;
using Tarvenor.Services.Promises;

namespace Tarvenor.Services;

/// <summary>Runs coroutines for classes that are not components. Disposing it stops all of them.</summary>
public interface ICoroutineService : IDisposable
{
    Routine StartCoroutine(IEnumerator routine);
    PromiseEnumerator StartCoroutineWithPromise(IEnumerator routine);
    DirectChainPromiseEnumerator StartCoroutineWithDirectChainPromise(IEnumerator routine, int maxIterationsInSameFrame);
    void StopCoroutine(Routine? routine);
    void StopCoroutine(IEnumerator? routine);
    void StopAllCoroutines();
}
