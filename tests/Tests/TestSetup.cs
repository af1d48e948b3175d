using Xunit.Sdk;
using Xunit.v3;

// Windows, singletons and the clock belong to the process.
[assembly: Parallelization(Mode = ParallelMode.None)]
