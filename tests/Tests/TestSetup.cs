using Xunit.Sdk;
using Xunit.v3;

// Tests run one after another: windows, singletons and the clock are shared by the whole process.
[assembly: Parallelization(Mode = ParallelMode.None)]
