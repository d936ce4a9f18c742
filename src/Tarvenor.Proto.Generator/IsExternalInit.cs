namespace System.Runtime.CompilerServices;

/// Required by the compiler for records, but missing in the generator's target framework.
static class IsExternalInit;
