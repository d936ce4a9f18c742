/*
 * Thrown by `EngineObject.MustExist` when an object is used after its destruction.
 */
namespace Tarvenor.Engine;

public sealed class ObjectDestroyedException(string name) : InvalidOperationException($"\"{name}\" is destroyed");
