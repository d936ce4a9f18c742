using System.Collections;
using Tarvenor.Services.Promises;

namespace Tarvenor.Services;

/// Runs steps over many frames for whoever is no component. Disposing it ends all of them.
public interface ICoroutineService : IDisposable
{
    Routine StartCoroutine(IEnumerator routine);
    PromiseEnumerator StartCoroutineWithPromise(IEnumerator routine);
    DirectChainPromiseEnumerator StartCoroutineWithDirectChainPromise(IEnumerator routine, int maxIterationsInSameFrame);
    void StopCoroutine(Routine? routine);
    void StopCoroutine(IEnumerator? routine);
    void StopAllCoroutines();
}
